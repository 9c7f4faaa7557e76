/*
 * Draws one row of the sign-in form, with a checkbox for keeping the password at the left and a
 * link for a forgotten one at the right. It holds no state: the caller passes isOn and has to
 * change it when onToggle is called. Where credentials cannot keep secrets, an empty view stands
 * in for the checkbox, because space-between would put a lone link at the left edge.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { credentials } from '@/core/credentials';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { playMusic } from '@/core/sound/playSound';
import { INK } from './loginInk';

interface Props {
  isOn: boolean;
  onToggle: () => void;
  onForgotten: () => void;
}

/** Whether the next sign-in is remembered, and the way out for whoever remembers nothing. */
export function RememberRow({ isOn, onToggle, onForgotten }: Props) {
  return (
    <View style={styles.row}>
      {credentials.canKeepSecrets ? (
        <AppPressable
          style={styles.choice}
          onPress={() => {
            // Not awaited, so the toggle follows at once, however long the sound's promise takes.
            void playMusic('normal');
            onToggle();
          }}
          hitSlop={14}
          role="checkbox"
          aria-checked={isOn}
        >
          <Image source={isOn ? on : off} style={styles.icon} tintColor={INK} />
          <Text style={styles.text}>{t('view.local.home.loginPage.rememberThePassword')}</Text>
        </AppPressable>
      ) : (
        <View />
      )}
      <AppPressable onPress={onForgotten} hitSlop={14} role="link">
        <Text style={styles.text}>{t('view.local.home.loginPage.forgotPassword')}</Text>
      </AppPressable>
    </View>
  );
}

const on = require('@/images/login/loading_icon_select.webp');
const off = require('@/images/login/loading_icon_unselect.webp');

const styles = StyleSheet.create({
  row: {
    width: 300 * UIMacro.WIDTH_PERCENT,
    marginTop: 22.5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16 },
  text: { fontSize: 13, color: INK },
});
