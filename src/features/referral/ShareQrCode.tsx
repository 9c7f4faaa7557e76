/*
 * Shows the picture of an invitation code, loaded with the app's request headers. The picture is
 * not mounted until the headers are built. If it fails to load, a retry text takes its place, and
 * a tap on that mounts the picture anew with the headers already at hand.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { buildHeaders, UriTool } from '@/core/line/UriTool';
import { Picture } from '@/platform/picture';
import { pictureSource } from '@/platform/pictureSource';
import { saveShareImage, shareImage } from './shareImage';

/** The member's invitation for a phone's camera. A long press saves it. */
export function ShareQrCode({ code }: { code: string }) {
  const [headers, setHeaders] = useState<Record<string, string>>();
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    // Building the headers may outlast the component; the flag keeps a late result from setting
    // state after it has gone.
    let isShown = true;
    void buildHeaders().then((built) => isShown && setHeaders(built));
    return () => {
      isShown = false;
    };
  }, []);
  // The retry uses the same paper and box as the picture, so the layout around it doesn't move.
  if (hasFailed) {
    return (
      <AppPressable style={styles.paper} onPress={() => setFailed(false)}>
        <View style={styles.picture}>
          <Text style={styles.retry}>{t('view.local.home.pleaseClickRetry')}</Text>
        </View>
      </AppPressable>
    );
  }
  return (
    <AppPressable
      style={styles.paper}
      onLongPress={() => void saveShareImage(code)}
      aria-label={t('view.local.nationalPromotion.QRCodeTitle')}
    >
      <View style={styles.picture}>
        {headers ? (
          <Picture
            style={StyleSheet.absoluteFill}
            source={pictureSource(UriTool.dealURI(shareImage(code)), headers)}
            contentFit="contain"
            onError={() => setFailed(true)}
          />
        ) : null}
      </View>
    </AppPressable>
  );
}

/**
 * With the padding of 6 on each side, the 115 box makes a sheet of 127.
 */
const styles = StyleSheet.create({
  // A camera needs light paper around the code, whatever the theme.
  paper: { alignSelf: 'center', padding: 6, borderRadius: 8, backgroundColor: '#ffffff' },
  picture: { width: 115, height: 115, justifyContent: 'center' },
  retry: { fontSize: 13, textAlign: 'center', textDecorationLine: 'underline', color: '#333333' },
});
