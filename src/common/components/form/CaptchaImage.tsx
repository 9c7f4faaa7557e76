import { useEffect, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { fetchCodePicture } from './fetchCodePicture';

interface Props {
  /** A server path or a full address. Another one asks for another code, so end it in a query of the time. */
  uri: string;
  style?: StyleProp<ViewStyle>;
}

/** An image code. The form around it makes it tappable and sends what the member read. */
export function CaptchaImage({ uri, style }: Props) {
  const [picture, setPicture] = useState<string>();

  useEffect(() => {
    // Only the code asked for last is valid: an older picture that comes later must not replace it.
    let newest = true;
    fetchCodePicture(uri).then(
      (read) => newest && setPicture(read),
      () => undefined,
    );
    return () => {
      newest = false;
    };
  }, [uri]);

  return (
    <View style={[styles.box, style]}>
      {picture ? (
        <Image
          accessibilityLabel={t('view.local.common.verifyCode.verificationCode')}
          source={{ uri: picture }}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
