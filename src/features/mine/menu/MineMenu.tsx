/*
 * Draws the menu card of the member's page. `mineMenu` turns the site's config into items, which
 * are cut into rows and drawn as cells. Three items act right here instead of opening a page, so
 * their handlers are made in this component and handed to `mineMenu`. Pressing the language item
 * only flips local state, which shows the picker below the rows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { chunk } from '@/common/tools/chunk';
import { openPromotionRecords } from '@/features/records/promotions/openPromotionRecords';
import { offeredLanguages } from '@/store/offeredLanguages';
import { AppTheme } from '@/theme/AppTheme';
import { useMineController } from '../MineContext';
import { mineStyles } from '../mineStyles';
import { LanguagePicker } from './LanguagePicker';
import { MenuCell } from './MenuCell';
import { languageOf, mineMenu } from './mineMenu';
import { useCacheSize } from './useCacheSize';

/**
 * Ten items make rows of 4, 4 and 2. A row borrows the key of its first item, and each row but the
 * first gets a line above it.
 */
const COLUMNS = 4;

/** The way to everything else that is the member's. */
export function MineMenu() {
  const { user, redux, applyActivityList, getRecordList } = useMineController();
  const { config } = redux;
  const [megabytes, cleanCache] = useCacheSize();
  const [isChoosing, setChoosing] = useState(false);
  const items = mineMenu(config, {
    preferentialRecord: () => void openPromotionRecords(getRecordList, config.timezone),
    cleanCache: () => void cleanCache(),
    lang: () => setChoosing(true),
  });
  // Undefined when the site's list lacks the language in use. `mineMenu` then leaves out the
  // `lang` item too, so no cell can ask for a picker that isn't drawn.
  const language = languageOf(config);
  return (
    <ShadowBoxView style={mineStyles.card}>
      {chunk(items, COLUMNS).map((row, index) => (
        <View key={row[0]?.key} style={[styles.row, index > 0 && styles.line]}>
          {row.map((item) => (
            <MenuCell
              key={item.key}
              item={item}
              note={item.key === 'cleanCache' ? `(${megabytes}M)` : undefined}
              hasDot={item.key === 'applyForPreferential' && user.isLogin && applyActivityList.length > 0}
            />
          ))}
        </View>
      ))}
      {language ? (
        <LanguagePicker
          visible={isChoosing}
          languages={offeredLanguages(config)}
          current={language}
          onClose={() => setChoosing(false)}
        />
      ) : null}
    </ShadowBoxView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: AppTheme.LINE_COLOR },
});
