import { EnumLinkType } from '@/core/enums';
import type { TLink } from '@/core/records';

/**
 * The links that the app shows, by group and in their order. Names are brands or common words that no language
 * changes; icons are names of the picture table.
 */
export const CONST_LINKS_TYPES = {
  source: [
    { id: EnumLinkType.WEBSITE, name: 'Website', icon: 'website' },
    { id: EnumLinkType.WHITEPAPER, name: 'White Paper', icon: 'white_paper' },
    { id: EnumLinkType.GITHUB, name: 'Github', icon: 'github' },
    { id: EnumLinkType.GITLAB, name: 'Gitlab', icon: 'gitlab' },
    { id: EnumLinkType.GITBOOK, name: 'Gitbook', icon: 'gitbook' },
  ],
  explorers: [{ id: EnumLinkType.EXPLORER, name: 'Explorer', icon: undefined }],
  community: [
    { id: EnumLinkType.TWITTER, name: 'Twitter', icon: 'twitter' },
    { id: EnumLinkType.TELEGRAM, name: 'Telegram', icon: 'telegram' },
    { id: EnumLinkType.MEDIUM, name: 'Medium', icon: 'medium' },
    { id: EnumLinkType.WECHAT, name: 'WeChat', icon: 'wechat' },
    { id: EnumLinkType.MESSAGE_BOARD, name: 'Message Board', icon: 'message_board' },
    { id: EnumLinkType.DISCORD, name: 'Discord', icon: 'discord' },
    { id: EnumLinkType.SLACK, name: 'Slack', icon: 'slack' },
    { id: EnumLinkType.WEIBO, name: 'Weibo', icon: 'weibo' },
    { id: EnumLinkType.CHAT, name: 'Chat', icon: 'chat' },
    { id: EnumLinkType.LINKEDIN, name: 'Linkedin', icon: 'linkedin' },
    { id: EnumLinkType.FACEBOOK, name: 'Facebook', icon: 'facebook' },
    { id: EnumLinkType.GOOGLE_PLUS, name: 'Google+', icon: 'google_plus' },
    { id: EnumLinkType.ANNOUNCEMENT, name: 'Announcement', icon: 'announcement' },
  ],
  news: [
    { id: EnumLinkType.BLOG, name: 'Blog', icon: 'blog' },
    { id: EnumLinkType.FEES, name: 'Fees', icon: 'fees' },
    { id: EnumLinkType.REDDIT, name: 'Reddit', icon: 'reddit' },
    { id: EnumLinkType.YOUTUBE, name: 'Youtube', icon: 'youtube' },
  ],
} as const;

const linkTypes = Object.values(CONST_LINKS_TYPES).flat();

/** The kinds of links by their names, without those that the app doesn't show. */
export const nameLinks = (links: readonly TLink[] = []) =>
  links.flatMap(({ type }) => linkTypes.find(({ id }) => id === type)?.name ?? []);
