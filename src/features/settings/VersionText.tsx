import { StyleSheet, Text } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { device } from '@/platform/device';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

interface Props {
  /** The name of a version newer than this one. */
  newest: string;
  /** Of the scripts that were loaded over the air, such as ".7". */
  update: string;
}

/** Which version runs, or which one could. */
export function VersionText({ newest, update }: Props) {
  const news = newest
    ? t('view.local.settingPage.findNewUseVersion')
    : t('view.local.settingPage.alreadyNew');
  const version = newest || `${device.appVersion}.${device.buildNumber}`;
  return (
    <Text style={[styles.text, Boolean(newest) && styles.new]} numberOfLines={2}>
      {`${news} V${version}${update}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    flexShrink: 1,
    textAlign: 'right',
    fontSize: 13,
    lineHeight: 18,
    color: onPage(AppTheme.ASSIST_FONT_COLOR),
  },
  new: { color: onPage(AppTheme.PRIMARY_BTN) },
});
