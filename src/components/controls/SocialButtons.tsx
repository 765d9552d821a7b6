import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LabeledLine } from '@/components/layout/LabeledLine';
import { Icon } from '@/components/pictures/Icon';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TSignInReply } from '@/core/records';
import { RouteNames, type RouteName } from '@/core/routes';
import { useBusyFlag } from '@/hooks/useBusyFlag';
import { useTwitterSignIn } from '@/hooks/useTwitterSignIn';
import { useLocale } from '@/i18n';
import { isIphone } from '@/platform/device';
import { type Colors, type ImageName, TypographyTypes, useThemeStyles } from '@/theme';

import { Button } from './Button';

interface SocialButtonsProps {
  /** The screen that the row belongs to; it decides what analytics hear. */
  from?: RouteName;
  isHiddenText?: boolean;
  btnsRowStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  signInSeparatorOrStyle?: StyleProp<ViewStyle>;
}

/** Sign-in with an account that the person has elsewhere. The screen notices it by the user's token in the store. */
export function SocialButtons({
  from,
  isHiddenText = false,
  btnsRowStyle,
  btnStyle,
  signInSeparatorOrStyle,
}: SocialButtonsProps) {
  const { t } = useLocale();
  const userController = useController(UserController);
  const google = useBusyFlag();
  const twitter = useTwitterSignIn(from);

  const signIn = async (name: 'GMAIL' | 'APPLE_ID', ask: () => Promise<TSignInReply | undefined>) => {
    const flow = flowOf(from);
    if (flow) analyticsLogEvent(EnumAnalyticsEventType[`${flow}_${name}_CLICK`]);
    const reply = await ask();
    if (reply && flow) analyticsLogEvent(EnumAnalyticsEventType[`${flow}_${name}_SUCCESS`], [reply.user.id]);
  };
  // An alert has shown a failure by then, and closing the dialog isn't one.
  const signInApple = () => signIn('APPLE_ID', () => userController.signInAppleId()).catch(() => {});
  const signInGoogle = () => google.run(() => signIn('GMAIL', () => userController.signInGoogle()));

  const button = { isHiddenText, style: btnStyle };
  return (
    <View>
      <LabeledLine text={t('or_continue_with')} style={[styles.separator, signInSeparatorOrStyle]} />
      <View style={btnsRowStyle ?? styles.column}>
        {hasAppleSignIn && <SocialButton {...button} icon="apple" name="Apple" onPress={signInApple} />}
        <SocialButton {...button} icon="google" name="Google" isBusy={google.isBusy} onPress={signInGoogle} />
        <SocialButton
          {...button}
          icon="twitter"
          name="Twitter"
          isBusy={twitter.isBusy}
          onPress={twitter.signIn}
        />
      </View>
    </View>
  );
}

// Every iOS that runs the app has it, and no other system.
const hasAppleSignIn = isIphone;

function flowOf(from: RouteName | undefined) {
  if (from === RouteNames.AUTH__SIGN_IN) return 'SIGN_IN';
  if (from === RouteNames.AUTH__SIGN_UP) return 'SIGN_UP';
  return undefined;
}

interface SocialButtonProps {
  icon: ImageName;
  name: string;
  isBusy?: boolean;
  isHiddenText: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

function SocialButton({ icon, name, isBusy, isHiddenText, style, onPress }: SocialButtonProps) {
  const { border, text } = useThemeStyles(createColors);
  return (
    <Button
      type="white"
      icon={<Icon name={icon} size={20} />}
      text={isHiddenText ? undefined : name}
      aria-label={name}
      typographyType={TypographyTypes.SEMIBOLD16}
      borderColor={border}
      textColor={text}
      loading={isBusy}
      onPress={onPress}
      wrapperStyle={style}
    />
  );
}

const styles = StyleSheet.create({ separator: { paddingVertical: 16 }, column: { gap: 12 } });

const createColors = ({ text, strongBorder }: Colors) => ({
  border: strongBorder,
  text,
});
