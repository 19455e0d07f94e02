/*
 * Names the kinds of fruit; None is the default value, for which no fruit is made.
 */
namespace KAVRO.MiniGames.FruitTap;

public enum TFruit { None, Apple, Blueberry, Cherry, Pear, Strawberry, Tomato }
