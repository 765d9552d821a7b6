import { openInAppBrowser } from '@/platform/links';

/** Opens a web page inside the app, with the same look everywhere. Whether it opened isn't observed. */
export function OpenInAppBrowser(url: string) {
  openInAppBrowser(url, {
    toolbarColor: '#0587FF',
    controlsColor: '#FFFFFF',
    secondaryToolbarColor: '#000000',
  }).catch(() => {});
}
