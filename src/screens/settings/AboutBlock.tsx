import { BlockButton } from '@/components/controls/BlockButton';
import { BlockView } from '@/components/layout/BlockView';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

/** The legal pages of the web site. */
export function AboutBlock() {
  const { t } = useLocale();
  const mainController = useController(MainController);
  const open = (slug: string) =>
    mainController.openOvalixSite({ slug, isInAppBrowser: true, screen: RouteNames.SETTINGS__MAIN });

  return (
    <BlockView label={t('about')}>
      <BlockButton
        icon="privacy"
        title={t('privacy_policy')}
        onPress={() => open(OVALIX_SITE_LINKS.privacyPolicy)}
      />
      <BlockButton
        icon="terms"
        title={t('terms_and_conditions')}
        onPress={() => open(OVALIX_SITE_LINKS.termsAndConditions)}
      />
    </BlockView>
  );
}
