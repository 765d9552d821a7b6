import { SignInInvitation } from '@/components/layout/SignInInvitation';
import { useGetTabNavigatorHeight } from '@/hooks/useGetTabNavigatorHeight';
import { useLocale } from '@/i18n';

/** Invites whoever isn't signed in. */
export default function PortfolioIntro() {
  const { t } = useLocale();

  return (
    <SignInInvitation
      picture="portfolio_unauth"
      title={t('INTRO.start_tracking.title')}
      text={t('INTRO.start_tracking.subtitle')}
      createAccount={t('INTRO.btn.create_account')}
      signIn={t('INTRO.btn.sign_in')}
      above={useGetTabNavigatorHeight()}
    />
  );
}
