import { StyleSheet } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { images, type ImageName } from '@/theme';

interface AssetPictureProps {
  /** An address, or the name of one of the app's own pictures. */
  icon?: string | null;
  size: number;
  name?: string;
}

/** The picture of a part: those of coins come from the service, those of networks are packaged with the app. */
export function AssetPicture({ icon, size, name }: AssetPictureProps) {
  if (icon && isPackaged(icon)) return <Icon name={icon} size={size} style={styles.round} />;
  return <RoundPicture uri={icon} size={size} name={name} />;
}

const isPackaged = (icon: string): icon is ImageName => Object.hasOwn(images, icon);

const styles = StyleSheet.create({ round: { borderRadius: 100, overflow: 'hidden' } });
