import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppPicker } from '@/common/components/pickers/AppPicker';
import { PickerTouchItem } from '@/common/components/pickers/PickerTouchItem';
import type { QuickRange } from '@/common/tools/quickRanges';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK } from '@/theme/ink';
import { useDateContext } from './DatePickerProvider';
import { DateRangeInput } from './DateRangeInput';

interface Props {
  /** Loads the records of a range; without one, those of the page's own range. */
  getCommandFn: (range?: [start: Date, end: Date]) => unknown;
  /** Makes a quick choice the page's own range and loads its records. */
  onChangeTime: (choice: [QuickRange]) => unknown;
}

const unit = UIMacro.WIDTH_PERCENT;

/** The search bar of the referral share page, inside its `DatePickerProvider`. */
export function DateQuickSelectBar({ getCommandFn, onChangeTime }: Props) {
  const { onFastSelect, fastTypes } = useDateContext();
  const lang = useLanguage();
  const [choice, setChoice] = useState<[QuickRange]>();
  const loadFirst = useEffectEvent(() => void getCommandFn());
  useEffect(() => loadFirst(), []);

  return (
    <View style={styles.bar}>
      <Text style={styles.label}>
        {t('view.local.mySharePage.searchLabel')}
        {lang === 'vi-VN' && ':'}
      </Text>
      <View style={styles.fields}>
        <DateRangeInput callback={getCommandFn} />
        <AppPicker
          data={fastTypes.filter(({ value }) => value !== 'latestThirtyDays')}
          value={choice}
          onOk={(chosen) => {
            onFastSelect(chosen);
            setChoice(chosen);
            return onChangeTime(chosen);
          }}
        >
          <PickerTouchItem style={styles.button} label={t('view.local.mySharePage.quicklyChoose')}>
            <Text style={styles.buttonText}>{t('view.local.mySharePage.quicklyChoose')}</Text>
          </PickerTouchItem>
        </AppPicker>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A label too long to stand beside the fields gets a line of its own.
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    rowGap: 8 * unit,
    minHeight: 62 * unit,
    paddingVertical: 12 * unit,
  },
  label: { minWidth: 55.5 * unit, fontSize: 12, color: AppTheme.MAIN_TXT_COLOR },
  fields: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
  button: {
    justifyContent: 'center',
    height: 30 * unit,
    paddingHorizontal: 8 * unit,
    borderRadius: 5,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  buttonText: { fontSize: 12, color: BUTTON_INK },
});
