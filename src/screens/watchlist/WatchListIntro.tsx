import { SignInInvitation } from '@/components/layout/SignInInvitation';
import { useGetTabNavigatorHeight } from '@/hooks/useGetTabNavigatorHeight';
import { useLocale } from '@/i18n';

/** Invites whoever isn't signed in. */
export function WatchListIntro() {
  const { t } = useLocale();

  return (
    <SignInInvitation
      picture="watchlist_unauth"
      title={t('title.to_create_watchlist')}
      reasons={[t('track_your_favorite_coins'), t('create_multiple_watchlists')]}
      createAccount={t('btn.create_account')}
      signIn={t('btn.sign_in')}
      above={useGetTabNavigatorHeight()}
    />
  );
}
