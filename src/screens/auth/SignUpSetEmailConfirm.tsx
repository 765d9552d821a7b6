import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { Input } from '@/components/controls/Input';
import { FormPage } from '@/components/layout/FormPage';
import { Header } from '@/components/layout/Header';
import { isInDoubt } from '@/controllers/doubt';
import { tellFailure } from '@/controllers/failures';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { readDigits } from '@/core/format';
import type { RouteParams } from '@/core/routeParams';
import { useGoBack } from '@/hooks/useGoBack';
import { useSending } from '@/hooks/useSending';
import { useLocale } from '@/i18n';

import { TileAndText } from './TileAndText';

const SHORTEST_CODE = 5;

/** Takes the code that was sent to the address. Once it is right, the whole stack closes by itself. */
export function SignUpSetEmailConfirm() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { t } = useLocale();
  const { twitter, screenFrom } =
    useRoute<RouteProp<RouteParams, 'AUTH__SIGN_UP_SET_EMAIL_CONFIRM'>>().params;
  const userController = useController(UserController);
  const { isSending, send } = useSending();
  const [code, setCode] = useState('');
  const wasInDoubt = useRef(false);

  const submit = () =>
    send(async () => {
      try {
        await userController.signInTwitter({ ...twitter, code }, screenFrom);
      } catch (error) {
        tellFailure(error);
        if (isInDoubt(error)) wasInDoubt.current = true;
        // X's consent is good for one session. If that has begun without a reply, only a new consent helps.
        else if (wasInDoubt.current && navigation.isFocused()) navigation.getParent()?.goBack();
      }
    });

  return (
    <FormPage
      submit={{
        text: t('btn.submit'),
        disabled: code.length < SHORTEST_CODE,
        loading: isSending,
        onPress: submit,
      }}
      header={
        <Header isModal left={{ goBack: true }} right={{ btns: [{ source: 'close', onPress: goBack }] }} />
      }
    >
      <TileAndText icon="lock" title={t('title')} subtitle={t('subtitle')} />
      <Input
        label={t('input.code.label')}
        value={code}
        // A copied code brings blanks along.
        onChangeText={(text) => setCode(readDigits(text).replace(/\s/g, ''))}
        autoFocus
        autoCapitalize="none"
        autoComplete="one-time-code"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={submit}
      />
    </FormPage>
  );
}
