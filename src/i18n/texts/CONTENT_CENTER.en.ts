export const CONTENT_CENTER = {
  MAIN: {
    'header.title': 'Content Center',
    'tabs.labels': { all: 'All', news: 'News', insights: 'Insights' },
  },
  MAIN_TAB_ALL: {
    not_found_change_filters: 'Not found. Change filters.',
    insights: 'Insights',
    news: 'News',
    see_all: 'See All',
    min_to_read: 'min read',
    by_$name: 'by {{ name }}',
  },
  MAIN_TAB_ARTICLES: { not_found_change_filters: 'Not found. Change filters.' },
  MAIN_TAB_NEWS: { not_found_change_filters: 'Not found. Change filters.' },
  SEARCH: {
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
    'search.placeholder': 'Search',
    'btn.close': 'Close',
  },
  SOURCES: {
    'header.title': 'Sources',
    'header.btn.reset': 'Reset',
    'search.placeholder': 'Search',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
  },
  NEWS_DETAIL: { min_to_read: 'min read', by_$name: 'by {{ name }}' },
  ARTICLE_DETAIL: { min_to_read: 'min read', by_$name: 'by {{ name }}' },
};
