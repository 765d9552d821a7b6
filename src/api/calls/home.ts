import type {
  TAdBanner,
  TAppVersionCheck,
  TGlobalSearchData,
  THomeScreenData,
  TIssueReport,
  TIssueReportReply,
  TMarketWidgets,
  TStoryGroup,
} from '@/core/records';
import { readList } from '../readReply';
import { RestApiHelper, tryToken } from '../RestApiHelper';

const { build } = RestApiHelper;

/** The app as a whole, its home screen and its search index. */
export const homeCalls = {
  checkVersions(platform: string, currentVersion: string) {
    return build('checkAppVersions')
      .withQueryParams({ platform, currentVersion })
      .fetchBody<TAppVersionCheck>();
  },

  getAdBanners() {
    return build('getAdBanners').fetchList<TAdBanner>();
  },

  getHomeScreenData(token?: string) {
    return build('getHomeScreenData').withHeaders(tryToken(token)).fetchBody<THomeScreenData>();
  },

  getStories(query: { lang?: string }) {
    return build('getStories').withQueryParams(query).fetchList<TStoryGroup>();
  },

  getMarketWidgets() {
    return build('mobile/v1/widgets').fetchBody<TMarketWidgets>();
  },

  async getGlobalSearch() {
    const index = await build('getGlobalSearch').fetchBody<TGlobalSearchData>();
    readList(index.coins);
    return index;
  },

  sendIssueReport({ contact, subject, description }: TIssueReport) {
    return build('sendIssueReport')
      .withBody({ contact, subject, description })
      .fetchBody<TIssueReportReply>();
  },
};
