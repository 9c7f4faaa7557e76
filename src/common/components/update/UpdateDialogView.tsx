/*
 * Draws the dialog for a new version: a banner with title and version, and below it the body that
 * suits the kind of update. `type` picks the body, while `status` alone picks the title. Both
 * bodies get the same `download` handler, which runs the caller's callback and then closes the
 * dialog, unless the update is forced. Closing goes through the `close` that `ModalFrame` hands to
 * its children.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { ModalFrame } from '../modal/ModalFrame';
import { InstallBody } from './InstallBody';
import { PackageBody } from './PackageBody';
import type { UpdateDialogOptions } from './updateDialog';

const { WIDTH_PERCENT, HEIGHT_PERCENT } = UIMacro;

interface Props extends UpdateDialogOptions {
  onClose: () => void;
}

export function UpdateDialogView({ versionName, outerStyle, onClose, onDownLoadClick, ...update }: Props) {
  const title =
    update.status === 'finished'
      ? t('view.local.common.newVersionUpdated')
      : t('view.local.common.hasNewVersion');
  // Neither the phone's back button nor the press ends every app, and whoever comes back has the old one still.
  const isForced = update.type !== 'codepush' && update.buttonType === 'one';
  return (
    <ModalFrame
      label={title}
      onClose={onClose}
      containerStyle={styles.veil}
      innerStyle={[styles.panel, outerStyle]}
    >
      {(close) => {
        // The `finally` closes the dialog even if the callback throws; the error still goes on to
        // whoever called. A forced one stays, so the member can press again. The callback isn't
        // awaited, so work that it merely starts may still be running when the dialog goes.
        const download = () => {
          try {
            onDownLoadClick?.();
          } finally {
            if (!isForced) close();
          }
        };
        return (
          <>
            <View style={styles.top}>
              <View style={styles.banner}>
                <Image source={AppTheme.UPDATE_POP_TOP_BG} style={styles.picture} />
                <Text style={styles.title} role="heading">
                  {title}
                </Text>
                {versionName ? <Text style={styles.version}>{`V${versionName}`}</Text> : null}
              </View>
            </View>
            {update.type === 'codepush' ? (
              <PackageBody {...update} onDownload={download} />
            ) : (
              <InstallBody {...update} onDownload={download} onSkip={close} />
            )}
          </>
        );
      }}
    </ModalFrame>
  );
}

/**
 * With a factor of 1 the banner's room takes 115 - 35 = 80 of the panel's 437 and leaves 357 for
 * the body. The banner's height follows its width: 320 wide gives 115, 384 gives 138. As it is
 * aligned to the bottom of its room, the extra 23 go upwards and never cover the body.
 */
const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0,0,0,0.3)' },
  panel: { height: 437 * HEIGHT_PERCENT, backgroundColor: '#fff' },
  // The picture stands out above the panel, on a wide screen more than on a tall one.
  top: { height: 115 * HEIGHT_PERCENT, marginTop: -35 * HEIGHT_PERCENT, justifyContent: 'flex-end' },
  banner: { width: '100%', aspectRatio: 960 / 345, justifyContent: 'center', paddingHorizontal: 24 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  // The picture behind them is the same deep blue in every theme.
  title: { fontSize: 19 * WIDTH_PERCENT, fontWeight: 'bold', color: '#fff' },
  version: { marginTop: 4, fontSize: 14, color: '#fff' },
});
