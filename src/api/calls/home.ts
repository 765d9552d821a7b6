/*
 * Loads the data that the app needs as a whole: version check, banners, home screen, stories,
 * market widgets and search index, and sends issue reports. Three of the reads look at one key
 * field of the reply before they hand the reply on unchanged.
 */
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

import { readList, readRecord } from '../readReply';
import { NoReply } from '../RequestError';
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

  // `readRecord` is called for its check alone, as its result is dropped; `home` itself is
  // returned.
  async getHomeScreenData(token?: string) {
    const home = await build('getHomeScreenData').withHeaders(tryToken(token)).fetchBody<THomeScreenData>();
    readRecord(home.coins);
    return home;
  },

  getStories(query: { lang?: string }) {
    return build('getStories').withQueryParams(query).fetchList<TStoryGroup>();
  },

  async getMarketWidgets() {
    const widgets = await build('mobile/v1/widgets').fetchBody<TMarketWidgets>();
    readRecord(widgets.fearAndGreedIndex);
    return widgets;
  },

  async getGlobalSearch() {
    const index = await build('getGlobalSearch').fetchBody<TGlobalSearchData>();
    readList(index.coins);
    return index;
  },

  // The body is rebuilt from three named fields, so extra properties of the argument are not sent.
  // A null reply and one with a falsy `status` both end in `NoReply`; success resolves to nothing.
  async sendIssueReport({ contact, subject, description }: TIssueReport) {
    const reply = await build('sendIssueReport')
      .withBody({ contact, subject, description })
      .fetchBody<TIssueReportReply | null>();
    if (!reply?.status) throw new NoReply('The reply does not say that the report arrived');
  },
};
