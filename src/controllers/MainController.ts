import { changeLanguage } from 'i18next';

import { config } from '@/api';
import type { CallArguments } from '@/api';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { AsyncStorageKeys, EnumLanguage } from '@/core/enums';
import { quietly } from '@/core/quietly';
import { actionSetAdBanners, actionSetAppLanguage } from '@/core/store';
import { whenCalm } from '@/platform/calm';
import { osName } from '@/platform/device';
import { openUrl } from '@/platform/links';
import { requestReview } from '@/platform/review';
import { shareAddress } from '@/platform/share';
import { storage } from '@/platform/storage';
import { toSafeUrl } from '@/platform/webAddress';

import { AppSettingsController } from './AppSettingsController';
import { CoinsController } from './CoinsController';
import { GamificationController } from './GamificationController';
import { GlobalSearchController } from './GlobalSearchController';
import { OpenInAppBrowser } from './OpenInAppBrowser';
import { UserController } from './UserController';

const PRELOAD_DELAY = 3000;
const DOUBLE_TAP = 500;
const RATING_DELAY = 10000;
const RUNS_BEFORE_RATING = 5;

/** `screen` names the caller to the analytics. */
type SiteLink = { slug: string; isInAppBrowser?: boolean; screen: string };
type WebLink = { url: string; isInAppBrowser?: boolean; screen: string };
/** `isSecret`: the address tells who the person is, or can be used by whoever knows it. */
type OtherSite = WebLink & { isSecret?: boolean };

/** Analytics take no longer texts, and the end of an address says more than its beginning. */
const ending = (text: string) => text.slice(-24);

/** Without query and fragment, where tokens and codes stand. */
const endOfAddress = (address: string) => ending(address.replace(/[?#].*/, ''));

/** The app as a whole: its start, its links to the web and its home screen. */
export class MainController extends AppSettingsController {
  private get userController() {
    return this.inject(UserController);
  }

  private get coinsController() {
    return this.inject(CoinsController);
  }

  private get searchController() {
    return this.inject(GlobalSearchController);
  }

  private get gamificationController() {
    return this.inject(GamificationController);
  }

  /** Restores the session; what can wait for the first screen is loaded a little later. */
  async init() {
    await this.userController.init();
    setTimeout(async () => {
      await whenCalm();
      this.coinsController.init();
      await whenCalm();
      quietly(() => this.searchController.init());
    }, PRELOAD_DELAY);
    setTimeout(() => this.checkAppRate(), RATING_DELAY);
  }

  /** Counts the runs that last long enough, and once asks a regular user for a rating. */
  async checkAppRate() {
    await quietly(async () => {
      const runs = Number((await storage.getItem(AsyncStorageKeys.SESSION_COUNT)) || NaN);
      if (Number.isNaN(runs)) {
        await storage.setItem(AsyncStorageKeys.SESSION_COUNT, '1');
        return;
      }
      await storage.setItem(AsyncStorageKeys.SESSION_COUNT, String(runs + 1));
      if (runs <= RUNS_BEFORE_RATING || (await storage.getItem(AsyncStorageKeys.IS_USER_RATED_APP))) return;

      quietly(() => storage.setItem(AsyncStorageKeys.IS_USER_RATED_APP, 'true'));
      analyticsLogEvent(EnumAnalyticsEventType.USER_REQUESTED_IN_APP_REVIEW);
      await requestReview();
    });
  }

  checkVersions(appVersion: string) {
    return this.api.checkVersions(osName, appVersion);
  }

  async updateAdBanners() {
    await quietly(async () => this.dispatch(actionSetAdBanners(await this.api.getAdBanners())));
  }

  setLanguage(language: string) {
    this.dispatch(actionSetAppLanguage(language));
    this.gamificationController.resetGamificationData();
    this.userController.patchPushNotificationsSettingsLng({ userLng: language });
    // What reads the language from the store changes first. Then all texts are looked up in the new one.
    setTimeout(() => changeLanguage(language), 0);
  }

  private lastTap = { address: '', at: 0 };

  /** What leads out of the app opens once, however often it is tapped in a row. */
  private isDoubleTap(address: string) {
    const last = this.lastTap;
    this.lastTap = { address, at: Date.now() };
    return last.address === address && this.lastTap.at - last.at < DOUBLE_TAP;
  }

  /** Opens a page of the web; a text that is no address of one leads nowhere. */
  openSite({ url, isInAppBrowser, screen, isSecret }: OtherSite) {
    const address = toSafeUrl(url);
    if (!address || this.isDoubleTap(url)) return;
    this.open(url, isInAppBrowser);
    this.logLink(isSecret ? new URL(address).host : url, 'other', isInAppBrowser, screen);
  }

  /** Opens a page of the web site; `slug` is its path. */
  openOvalixSite({ slug, isInAppBrowser, screen }: SiteLink) {
    if (this.isDoubleTap(slug)) return;
    this.open(`${this.siteAddress(slug)}?isHiddenAppBanner=true`, isInAppBrowser);
    this.logLink(slug, 'ovalix', isInAppBrowser, screen);
  }

  async shareOvalixSite({ slug, screen }: Omit<SiteLink, 'isInAppBrowser'>) {
    await this.share({ url: this.siteAddress(slug), screen });
  }

  /** Completes at once, without waiting for the user to close the share sheet. */
  async share({ url, screen }: Omit<WebLink, 'isInAppBrowser'>) {
    if (this.isDoubleTap(url)) return;
    quietly(async () => {
      await shareAddress(url);
      analyticsLogEvent(EnumAnalyticsEventType.APP_SHARE, [endOfAddress(url), screen]);
    });
  }

  authWebByQRCodeGetData(code: string) {
    return this.api.authWebByQRCodeGetData(code);
  }

  authWebByQRCodeAccept(code: string) {
    return this.api.authWebByQRCodeAccept(this.getToken(), code);
  }

  authWebByQRCodeDecline(code: string) {
    return this.api.authWebByQRCodeDecline(this.getToken(), code);
  }

  getStories(lang?: string) {
    return this.api.getStories({ lang });
  }

  getMarketWidgets() {
    return this.api.getMarketWidgets();
  }

  fetchLaunchpads(...args: CallArguments<'fetchLaunchpads'>) {
    return this.api.fetchLaunchpads(...args);
  }

  fetchLaunchpadsFilters(...args: CallArguments<'fetchLaunchpadsFilters'>) {
    return this.api.fetchLaunchpadsFilters(...args);
  }

  fetchIdoPlatformsTokensales(...args: CallArguments<'fetchIdoPlatformsWidgetTokensales'>) {
    return this.api.fetchIdoPlatformsWidgetTokensales(...args);
  }

  fetchIdoPlatformsTrending(...args: CallArguments<'fetchIdoPlatformsWidgetTrending'>) {
    return this.api.fetchIdoPlatformsWidgetTrending(...args);
  }

  fetchIdoPlatformsWidgetTags(...args: CallArguments<'fetchIdoPlatformsWidgetTags'>) {
    return this.api.fetchIdoPlatformsWidgetTags(...args);
  }

  fetchIdoPlatformByKey(...args: CallArguments<'fetchIdoPlatformByKey'>) {
    return this.api.fetchIdoPlatformByKey(...args);
  }

  private siteAddress(slug: string) {
    const { prod, test } = OVALIX_SITE_LINKS.site;
    const { language } = this.getState().app;
    const prefix = !language || language === EnumLanguage.EN ? '' : `${language}/`;
    return `${config.baseURL.includes('tstapi') ? test : prod}${prefix}${slug}`;
  }

  private open(url: string, isInAppBrowser?: boolean) {
    if (isInAppBrowser) OpenInAppBrowser(url);
    else quietly(() => openUrl(url));
  }

  private logLink(
    target: string,
    kind: 'ovalix' | 'other',
    isInAppBrowser: boolean | undefined,
    screen: string,
  ) {
    analyticsLogEvent(EnumAnalyticsEventType.APP_OPEN_LINK, [
      endOfAddress(target),
      kind,
      isInAppBrowser ? 'InAppBrowser' : 'browser',
      ending(screen),
    ]);
  }
}
