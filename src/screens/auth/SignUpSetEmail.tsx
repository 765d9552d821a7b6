import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';

import { FormPage } from '@/components/layout/FormPage';
import { Header } from '@/components/layout/Header';
import { tellFailure } from '@/controllers/failures';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { isRefusal, validateEmail } from '@/core/format';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useGoBack } from '@/hooks/useGoBack';
import { useSending } from '@/hooks/useSending';
import { useLocale } from '@/i18n';

import { EmailInput } from './EmailInput';
import { TileAndText } from './TileAndText';

/** Asks for the e-mail address that an X account didn't bring along. */
export function SignUpSetEmail() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { t } = useLocale();
  const { params } = useRoute<RouteProp<RouteParams, 'AUTH__SIGN_UP_SET_EMAIL'>>();
  const userController = useController(UserController);
  const { isSending, send } = useSending();
  const [email, setEmail] = useState('');

  const submit = () =>
    send(async () => {
      const twitter = { ...params.twitter, email };
      try {
        await userController.signInTwitter(twitter, params.screenFrom);
      } catch (error) {
        if (!isRefusal(error, 401, 'Email confirmation required')) {
          tellFailure(error);
        } else if (navigation.isFocused()) {
          navigation.navigate(RouteNames.AUTH__SIGN_UP_SET_EMAIL_CONFIRM, { ...params, twitter });
        }
      }
    });

  return (
    <FormPage
      submit={{ text: t('btn.submit'), disabled: !validateEmail(email), loading: isSending, onPress: submit }}
      header={
        <Header
          isModal
          center={{ title: t('header.title') }}
          right={{ btns: [{ source: 'close', onPress: goBack }] }}
        />
      }
    >
      <TileAndText icon="paper_airplane" title={t('title')} subtitle={t('subtitle')} />
      <EmailInput
        value={email}
        onChangeText={setEmail}
        autoFocus
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={submit}
      />
    </FormPage>
  );
}
