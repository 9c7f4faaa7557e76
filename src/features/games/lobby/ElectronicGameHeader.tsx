/*
 * Draws the top of the lobby: either a title that opens the list of providers beside two buttons,
 * or a search field in the same row. Whether the field shows and what is typed in it are kept
 * here, while the open list and the layout belong to the parent and change through its callbacks.
 * A search goes to the service shared through the context, so its result appears in the list of
 * games and not here.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { NavHeader } from '@/common/components/header/NavHeader';
import { t } from '@/core/i18n/i18n';
import { GameTypeTitle } from './GameTypeTitle';
import { HEADER_INK, type Layout } from './lobbyLook';
import { RecommendedStrip } from './RecommendedStrip';
import { SearchRow } from './SearchRow';
import { useSubPageController } from './SubPageContext';

interface Props {
  pickerOpen: boolean;
  onPicker: (open: boolean) => void;
  layout: Layout;
  onLayout: (layout: Layout) => void;
}

/**
 * Each layout has the icon shown while it is in force and the layout that a press changes to:
 * under 'simple' the button passes 'line' to onLayout, and under 'line' it passes 'simple'.
 */
const layouts: Record<Layout, { icon: ImageSourcePropType; other: Layout }> = {
  simple: { icon: require('@/images/subpage/header_icon_square.webp'), other: 'line' },
  line: { icon: require('@/images/subpage/header_icon_list.webp'), other: 'simple' },
};

/** Names the provider, or has the field for a search in its place. */
export function ElectronicGameHeader({ pickerOpen, onPicker, layout, onLayout }: Props) {
  const { currentGameSet, service } = useSubPageController();
  const [searching, setSearching] = useState(false);
  // Kept here and not in the search row, which unmounts when the search is sent or left. Whoever
  // opens the field again finds the last text in it.
  const [text, setText] = useState('');
  const { icon, other } = layouts[layout];

  const row = searching ? (
    <NavHeader transparent backButton={false}>
      <SearchRow
        text={text}
        onText={setText}
        onLeave={() => setSearching(false)}
        onSearch={() => {
          setSearching(false);
          // Nobody waits for the answer here. A blank field sends '', the name that the service
          // starts with, and so lifts an earlier search.
          void service.search(text.trim());
        }}
      />
    </NavHeader>
  ) : (
    <NavHeader
      transparent
      closeButton={
        <View style={styles.buttons}>
          <AppPressable
            style={styles.button}
            onPress={() => {
              setSearching(true);
              // The list of providers would hide what is found.
              onPicker(false);
            }}
            aria-label={t('view.local.game.searchBtn')}
          >
            <Image
              source={require('@/images/subpage/header_icon_search.webp')}
              style={styles.icon}
              resizeMode="contain"
              tintColor={HEADER_INK}
            />
          </AppPressable>
          <AppPressable
            style={styles.button}
            onPress={() => onLayout(other)}
            aria-label={t('view.local.game.changeLayout')}
          >
            <Image source={icon} style={styles.icon} resizeMode="contain" tintColor={HEADER_INK} />
          </AppPressable>
        </View>
      }
    >
      <GameTypeTitle name={currentGameSet.name} open={pickerOpen} onOpen={onPicker} />
    </NavHeader>
  );
  return (
    <>
      {row}
      <RecommendedStrip />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { width: 32, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 18, height: 18 },
});
