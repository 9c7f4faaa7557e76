import { type ReactNode, useState } from 'react';
import { Keyboard, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Pager } from '@/common/components/pager/Pager';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { InboxHeader } from './InboxHeader';
import type { Tab } from './InboxTabBar';

interface Props {
  title: string;
  angle?: number;
  tabs: readonly Tab[];
  selected: number;
  onSelect: (index: number) => void;
  renderPage: (index: number) => ReactNode;
  /** Pages that stay as they are while another one shows; the rest start afresh. */
  isKept?: (index: number) => boolean;
}

/** Pages under their tabs, to be swiped. */
export function InboxPager({ title, angle, tabs, selected, onSelect, renderPage, isKept }: Props) {
  const [height, setHeight] = useState(0);
  /** A browser gives what lies under another screen no height: the pages must outlast that. */
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight((last) => nativeEvent.layout.height || last);
  const select = (index: number) => {
    if (index === selected) return;
    Keyboard.dismiss();
    onSelect(index);
  };
  return (
    <View style={styles.screen}>
      <InboxHeader title={title} angle={angle} tabs={tabs} selected={selected} onSelect={select} />
      <View style={styles.pages} onLayout={onLayout}>
        {height ? (
          <Pager
            width={UIMacro.SCREEN_WIDTH}
            count={tabs.length}
            index={selected}
            onIndex={select}
            isReady={isKept}
            renderPage={(index) => <View style={{ height }}>{renderPage(index)}</View>}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  pages: { flex: 1 },
});
