import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { DropHuntingActivityStatus } from '@/core/enums';
import type { RouteName } from '@/core/routes';
import { toSafeUrl } from '@/platform/webAddress';

type Link = string | undefined;

/** Where a reward can be checked or claimed, in the states in which there is something to do. */
export function getStatusLinkHref(
  status: DropHuntingActivityStatus,
  checkLink: Link,
  linkToClaim: Link,
): Link {
  if (status === DropHuntingActivityStatus.VERIFICATION) return checkLink;
  if (status === DropHuntingActivityStatus.REWARD_AVAILABLE) return linkToClaim;
  return undefined;
}

/** The same link when it is the address of a page, and not a word such as "TBA"; `screen` is for the analytics. */
export function useDropHuntingStatusLink(
  status: DropHuntingActivityStatus,
  checkLink: Link,
  linkToClaim: Link,
  screen: RouteName,
) {
  const controller = useController(MainController);
  const href = getStatusLinkHref(status, checkLink, linkToClaim);
  const link = href && toSafeUrl(href) ? href : undefined;

  const openLink = () => {
    if (link) controller.openSite({ url: link, screen, isInAppBrowser: false });
  };
  return { link, openLink };
}
