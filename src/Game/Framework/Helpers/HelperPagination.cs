/*
 * Cuts the wrapped list into pages, stepped through by a Settings object that the caller hands
 * over with SetSettings. That object is held, not copied, so each step writes the caller's own
 * page number. Without it the current, next and previous pages are empty lists, while GetList
 * still works.
 */
namespace KAVRO.Framework;

/// <summary>Shows a list, or an array, in pages that count from 1. Later changes of the list show.</summary>
public sealed class HelperPagination<T>(IReadOnlyList<T> list)
{
    public sealed class Settings(int currentPage, int perPage, bool loop)
    {
        public int page = currentPage;
        public int perPage = perPage;
        public bool loop = loop;
    }

    Settings? settings;

    public void SetSettings(Settings settings) => this.settings = settings;

    public int GetFirstPage() => 1;
    /// <summary>
    /// 21 entries at 10 a page give 20 / 10 + 1 = 3; 20 entries give 19 / 10 + 1 = 2.
    /// </summary>
    public int GetLastPage(int perPage) => (list.Count - 1) / perPage + 1;
    public bool IfLastPage(int page, int perPage) => page >= GetLastPage(perPage);

    /// <summary>Pages beyond the ends are the first and the last.</summary>
    public List<T> GetList(int page, int perPage)
    {
        perPage = Math.Max(perPage, 1);
        // The lower bound is applied last because an empty list at one per page has the last page
        // -1 / 1 + 1 = 0.
        page = Math.Max(Math.Min(page, GetLastPage(perPage)), 1);
        return [.. list.Skip((page - 1) * perPage).Take(perPage)];
    }

    public List<T> GetCurrentPage() => settings == null ? [] : GetList(settings.page, settings.perPage);

    public List<T> GetNextPage()
    {
        if (settings != null)
            settings.page = !IfLastPage(settings.page, settings.perPage) ? settings.page + 1
                : settings.loop ? GetFirstPage() : GetLastPage(settings.perPage);
        return GetCurrentPage();
    }

    public List<T> GetPrevPage()
    {
        if (settings != null)
            settings.page = settings.page > 1 ? settings.page - 1 : settings.loop ? GetLastPage(settings.perPage) : 1;
        return GetCurrentPage();
    }
}
