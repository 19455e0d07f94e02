namespace KAVRO.Journey;

// The five islands. How a grid is read is told at JourneyMapGrid.

/// <summary>A small meadow, on which the way of travelling is learnt.</summary>
public sealed class JourneyMap1() : JourneyMapGrid("""
    .    .    .    .    .    .    .    .    .    .    .
    E1   E1   .    E1   .    .    .    .    .    .    .
    .    E2   F2   F3   E0m5 .    .    .    .    .    .
    E1   E1   E1   E1c4 F1j3 N1j2 E1p0 .    .    .    .
    E1m0 E1m1 E1   E1h3 E2   F3   E1a0 F1   E1m0 .    .
    E2m3 E1m6 E1i3 E1a0 F2   E1   E0   E1   F2   E1p2 .    .    E1j2 E1j3
    E0   E2   E1   F3   E1c0 .    .    E2   E1   E1   E2   E1   E1b0
    .    E2c3 N0   E1g0 .    .    .    .    E0   .    .    .    N0   E0m6
    .    .    E1m3 .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    .
    """);

/// <summary>Flowering meadows around a vineyard.</summary>
public sealed class JourneyMap2() : JourneyMapGrid("""
    .    .    .    .    F2d0 .    .    .    .    .    .
    .    .    .    .    F1e0 E1a0 .    .    .    .    .
    F3f4 E1f3 E1f2 E1f0 H0   E1   E1i2 .    .    .    H0a0
    F1   H0   E1   E0   E1   F3   E1   E1e2 .    F3   E1   H2e2
    .    F2   H5   E1   H0i3 H5   H2   E1   E1   E0   E1   E1   F2d3
    .    .    F3i1 H2d3 .    .    F2   H5   E2   E1   F5   H4   H3   F4
    .    .    .    .    .    .    .    F1   E1   F2   .    G2q2 I1q5 F0   E1e2
    .    .    .    .    .    .    .    .    F1i2 H2   .    G1q0 H3b0 H1   E1i1 E1f4
    .    .    .    .    .    .    .    .    F1i1 H2   .    G0q4 I2q3 H4   F5   H1a0
    .    .    .    .    .    .    .    F3   E1   E1   F5i3 F0   H3   H1   F3h2
    .    .    F1   E1   .    .    F2f5 E1   E2   E1   H0d3 E2   E1   F2
    .    F2   E1   E1   H0   E1   E1   E0   E1   F3   E0   E1   F3d0
    F3a0 E1   G2q3 E0   E1   F2   E1   E1   E1h2 E1   H2d1 F3a0
    G2q1 G2q0 G2q2 E1   F1   .    H0f6 F3   F1   F2   F1i1
    .    G2q4 E1   F3a0 .    .    .    .    .    .    .
    .    .    H2   .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    .
    """);

/// <summary>A ring of sand under palms.</summary>
public sealed class JourneyMap3() : JourneyMapGrid("""
    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    B1   .    .    .    .    .    .    .    .    .    A1b0 .    .    .    .    .
    .    .    .    B1l1 B4   B1k0 .    .    .    .    .    .    .    B1l0 B0   A1n2 .    .    .    .
    .    .    B3l0 A1l0 B5a0 A2   B1   A1   B5   B1   .    A0   .    A2l2 B2   B0   B4k7 .    .    .
    .    .    .    B5l2 A0   B0   B3r4 .    B0   B2a0 A1   A2   B3   B4   B1   B1   A2k1 .    .    .
    .    .    .    .    B1   B1r1 .    .    .    .    .    .    .    B2r0 A0   B3a0 B2k2 .    .    .
    .    .    .    .    A1   B3k1 .    .    .    .    .    .    .    .    B1   B5r2 .    .    .    .
    .    .    B3   B1   B0   B4k2 .    .    .    .    .    .    .    B5a0 B4   A0k0 .    .    .    .
    .    .    A2   .    B2   A2k7 .    .    .    .    .    .    .    A0   .    .    .    .    .    .
    .    B0r3 B4a0 .    A1   B1k4 .    .    .    .    .    .    .    A1   .    .    .    .    .    .
    .    .    B5   B0   B1   B3k6 .    .    .    .    .    .    .    B2   B1   B0k6 .    .    .    .
    .    .    .    .    B3a0 A2k0 .    .    .    B4r3 A2r4 .    .    .    B3   B1   .    .    .    .
    .    .    .    A0l0 B1   B0   B5n1 .    .    B2r1 .    .    .    B0a0 A2   B4   A2b0 .    .    .
    .    .    .    B1l2 B5   A0   B4   A0   B1   A1   B1   B5   B1   B2   B1   B4r2 B3r4 .    .    .
    .    .    .    B2l1 A2   B1   A1a0 B0   B5   B0   B3   A0   B4   B3   B5   A1r0 .    .    .    .
    .    .    .    .    B3r0 B0   B1r2 .    .    .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .
    """);

/// <summary>Paved ways in the sky.</summary>
public sealed class JourneyMap4() : JourneyMapGrid("""
    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    J4   J1   .    .    .    .    .    .    .    .    J3   .    .
    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    J1   J0   J2   .
    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .
    .    .    L2   L3   M2   M1   M0a0 M2   M3   L1   L0   L3   M2   M1   M0   L1a0 .    .    .    .    .    .
    .    L0   L1   L0   .    .    .    .    .    .    L1   .    .    .    L3   L2   L1   M3   M0   M2   M3   M0a0 .    .
    .    .    L3   L1   .    .    .    .    .    .    M2   .    .    .    .    L1   .    .    .    .    .    M2   .    .
    .    .    .    M2   .    .    .    .    .    .    M1   .    .    .    .    M3   .    .    .    .    .    L1   .    .    J1   J3
    .    .    .    M0   .    .    J1   .    .    .    M3b0 M2   M1   M0   M1   M0a0 M2   M1   M3   M0   L2   L3   .    .    .    J2
    .    .    .    M3   .    .    J2   .    .    .    M0   .    .    .    .    M2   .    .    .    .    .    L1b0 .    .
    .    .    .    M1   .    .    .    .    .    .    M1   .    .    .    .    M1   .    .    .    .    .    .
    .    .    .    M1a0 .    .    .    .    .    .    M2   .    .    .    .    M3   .    .    .    .    .    .
    .    .    .    M2   L0   .    .    .    .    .    M1   .    .    .    .    L0   .    .    .    J2   .    .
    .    .    .    L3   L1   L3   M2   M1   M0   M2a0 M3   M0   M2   M1   L3   L1a0 L1   .    .    J0   .    .
    .    .    .    .    L2   .    .    .    .    .    .    .    .    .    .    L2   .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    J2   J3   .    .    .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    J4   .    .    .    .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .
    """);

/// <summary>A wood around a gap, with a beach, an autumn grove and rocks.</summary>
public sealed class JourneyMap5() : JourneyMapGrid("""
    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    .    .    F1d0 .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    .    .    F3i1 F2f4 .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    F1   .    .    F2   F3i2 F3d1 .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    F2   F1   F3   F1f3 F2   .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    F3   F3   F1a0 F3   .    F1d3 .    .    .    .    .    .    .
    .    .    .    .    .    .    .    G0q2 .    .    F2   F1   .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    G1q0 .    .    .    F1   F2   .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    F3a0 E0   E1m3 .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    E1   E2   E0i0 E0m0 .    .    .    .    G2q0 .    .    .    .
    .    .    .    .    .    .    .    .    E0m7 E0h2 E0   E1   E2   E0m4 E2   .    .    .    .    .    .    G0q1 .
    .    .    .    .    .    .    .    E1m5 E1g0 E2   E2   E0   E0   E2m2 E0c2 .    .    .    .    .    .    G1q4 .
    .    .    .    B5k6 .    .    .    E2n3 E0   E0   E0   E2a0 E2   E0   E1p2 .    .    .    C0   .    .    .    .
    .    .    B5   B1k7 B0k2 .    .    E0c1 E2   E1   D0   D2   E1   E0   E0   .    C1j2 C2j1 .    .    .    .    .
    .    .    .    B4o2 .    .    .    E1   E1   D1l1 .    .    D0l0 E2   E2   C0   C2   C0   C1j3 .    .    .    .
    .    .    B1r4 B3   B5   B0   B1   E0   E1   .    .    .    .    E0   E1   C1a0 C0   C1   C0   C2m6 .    .    .
    .    B4r3 B5   B0a0 B1   B4   B3   E2a0 E1   .    .    .    .    E1   E1c2 .    .    C0   J1a0 C0j2 C1j0 .    .
    .    .    .    M0   .    .    .    E0   E0   D1l0 .    .    D0l2 E2   E0m0 .    .    .    J0   .    .    .    .
    .    .    .    M1   .    .    .    E1   E0   E0   D2   D0   E1   E0   E0m4 .    .    .    J2   .    .    .    .
    .    .    .    M2   .    .    .    E0c3 E2   E2   E1   E0   E2   E1   E2   .    .    C2b0 J1   .    .    .    .
    .    .    .    K1   .    .    .    E0   E0   E0   E0   E1a0 E0   E0   E0   C0   C1   C0   C1   C0j1 .    .    .
    .    .    K1   K0b0 K1   M2   M0   A1   A2   .    .    .    .    A1   .    .    C0   C2   .    .    .    .    .
    .    .    .    K2   .    .    .    A2   A0   .    .    .    .    A0   .    .    .    C0r4 .    .    .    .    .
    .    .    .    .    .    .    .    A0h1 A1   A2   A1a0 A0   A1   A2   .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    A2   A0h3 A1   A0h2 A2   .    A0h0 .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    A0   .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .    .
    """);
