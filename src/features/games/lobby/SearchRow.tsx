/*
 * Draws the search field of the lobby's header, with a way back at its left and a search button at
 * its right. It holds no text of its own: what is typed goes out through onText and must come back
 * as text. The field takes the focus as soon as it appears.
 */
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_HINT, HEADER_INK } from './lobbyLook';

interface Props {
  text: string;
  onText: (text: string) => void;
  /**
   * Called by the button and by the keyboard's search key alike. It carries no text, so the parent
   * searches for what onText last gave it.
   */
  onSearch: () => void;
  /** Leaves without a search. */
  onLeave: () => void;
}

export function SearchRow({ text, onText, onSearch, onLeave }: Props) {
  return (
    <View style={styles.field}>
      <AppPressable style={styles.leave} onPress={onLeave} aria-label={t('view.local.home.sign.back')}>
        <Image
          source={require('@/images/header_icon_return.webp')}
          style={styles.icon}
          resizeMode="contain"
          tintColor={HEADER_INK}
        />
      </AppPressable>
      <TextInput
        style={styles.input}
        value={text}
        onChangeText={onText}
        onSubmitEditing={onSearch}
        placeholder={t('view.local.game.searchPlaceholder')}
        placeholderTextColor={HEADER_HINT}
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        returnKeyType="search"
      />
      <AppPressable style={styles.search} onPress={onSearch}>
        <Text style={styles.searchText}>{t('view.local.game.searchBtn')}</Text>
      </AppPressable>
    </View>
  );
}

/**
 * In the input, minWidth 0 lets it shrink, so that a long search label keeps its room inside the
 * border.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 35,
    borderWidth: 1,
    borderColor: AppTheme.ELECTRONIC_LINE_COLOR,
    borderRadius: 18,
  },
  leave: { width: 34, height: '100%', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 16, height: 16 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: 14,
    color: HEADER_INK,
  },
  search: { height: '100%', justifyContent: 'center', paddingHorizontal: 12 },
  searchText: { fontSize: 14, color: HEADER_INK },
});
