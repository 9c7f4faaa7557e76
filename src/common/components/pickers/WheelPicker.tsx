import type { ReactNode } from 'react';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { PickerSheet } from './PickerSheet';
import { ScrollWheel } from './ScrollWheel';
import { wheelLook } from './wheelLook';

interface Props<Entry extends { value: unknown }> {
  visible: boolean;
  dataSource: readonly Entry[];
  /** What is chosen when the picker opens; kept when the member confirms without turning the wheel. */
  value: Entry['value'];
  renderItem: (entry: Entry, index: number, isSelected: boolean) => ReactNode;
  /** May take its time; the picker stays until it has finished. */
  onOk: (value: Entry['value']) => unknown;
  onDismiss: () => void;
  title?: ReactNode;
  /** What the picker is called, where it has no title. */
  label?: string;
  okText?: string;
  dismissText?: string;
}

/** A popup with one wheel, for lists whose rows need drawing of their own. */
export function WheelPicker<Entry extends { value: unknown }>({
  dataSource,
  value,
  renderItem,
  onDismiss,
  okText = t('view.local.common.picker.okText'),
  dismissText = t('view.local.common.picker.dismissText'),
  ...sheet
}: Props<Entry>) {
  return (
    <PickerSheet
      {...sheet}
      startsWith={() => value}
      okText={okText}
      dismissText={dismissText}
      okStyle={AppTheme.PickerOkStyle}
      dismissStyle={AppTheme.PickerDismissStyle}
      onDismiss={onDismiss}
      onDone={onDismiss}
      wheels={(chosen, choose) => (
        <ScrollWheel
          {...wheelLook}
          dataSource={dataSource}
          selectedIndex={dataSource.findIndex((entry) => entry.value === chosen)}
          renderItem={renderItem}
          onValueChange={(entry) => choose(entry.value)}
        />
      )}
    />
  );
}
