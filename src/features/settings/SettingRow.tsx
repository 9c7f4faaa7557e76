import type { ReactNode } from 'react';
import { Image, StyleSheet, Switch, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

interface Props {
  label: string;
  hasLine: boolean;
}

interface SwitchProps extends Props {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/** A setting that is on or off. */
export function SwitchRow({ label, hasLine, isOn, onChange }: SwitchProps) {
  return (
    <View style={[styles.row, hasLine && styles.line]}>
      <Text style={styles.label} numberOfLines={2}>
        {label}
      </Text>
      {AppTheme.SETTING_SWITCH_USE_IMG ? (
        <AppPressable
          onPress={() => onChange(!isOn)}
          hitSlop={9}
          role="switch"
          aria-checked={isOn}
          aria-label={label}
        >
          <Image source={isOn ? OPEN : CLOSED} style={styles.picture} />
        </AppPressable>
      ) : (
        <Switch
          value={isOn}
          onValueChange={onChange}
          thumbColor={AppTheme.CUSTOM_SWITCH_THUMB_COLOR}
          trackColor={{
            false: AppTheme.CUSTOM_SWITCH_TRACK_FALSE_COLOR,
            true: AppTheme.CUSTOM_SWITCH_TRACK_TRUE_COLOR,
          }}
          aria-label={label}
        />
      )}
    </View>
  );
}

const OPEN = require('@/images/settings/switch_open.webp');
const CLOSED = require('@/images/settings/switch_closed.webp');

interface PageProps extends Props {
  onPress: () => void;
  /** Stands at the other end in place of the arrow. */
  children?: ReactNode;
}

/** A row that leads on. */
export function PageRow({ label, hasLine, onPress, children }: PageProps) {
  return (
    <AppPressable style={[styles.row, hasLine && styles.line]} onPress={onPress}>
      <Text style={styles.label} numberOfLines={2}>
        {label}
      </Text>
      {children ?? <Image source={require('@/images/list_icon_right.webp')} style={styles.arrow} />}
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 6,
  },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
  label: { flexShrink: 1, fontSize: 15, lineHeight: 20, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  arrow: { width: 12, height: 12 },
  picture: { width: 46, height: 26 },
});
