/*
 * Draws the menu that opens over a running game: a dimmed layer that closes it on a press, and a
 * panel with the game's name and a row of actions. It holds no state; the actions and the
 * favourite mark come from the page through GameFloatMenu, which adds the closing and the way the
 * screen is held.
 */
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { useDialogKeyboard } from '@/platform/dialogKeyboard';
import { canTurn, lockLandscape, lockPortrait } from '@/platform/orientation';
import { AppTheme } from '@/theme/AppTheme';

/**
 * GameFloatMenu builds its own props from this type, less onClose and isPortrait, which it works
 * out itself. A new field here therefore has to be supplied by EnterGamePage.
 */
export interface PanelProps {
  name?: string;
  /**
   * Only '' and '0' allow the turn item. useGameVisit locks '1' to landscape and '2' to portrait,
   * and the item would undo that lock.
   */
  mobileAdaptation?: string;
  hasCollect: boolean;
  onCollection: () => void;
  onRefresh: () => void;
  onQuit: () => void;
  /**
   * Comes from the measured page, not from the last lock, so the turn item offers the other way
   * after each turn. A square counts as portrait.
   */
  isPortrait: boolean;
  onClose: () => void;
}

interface ItemProps {
  icon: ImageSourcePropType;
  label: string;
  onPress: () => void;
}

/**
 * Labels are translated and the item is only 70 wide, so a long one shrinks to stay on its single
 * line.
 */
function Item({ icon, label, onPress }: ItemProps) {
  return (
    <AppPressable style={styles.item} onPress={onPress}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.label} numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
    </AppPressable>
  );
}

/** What a member can do with a running game. */
export function GameMenuPanel({
  name,
  mobileAdaptation,
  hasCollect,
  onCollection,
  onRefresh,
  onQuit,
  isPortrait,
  onClose,
}: PanelProps) {
  // A game that wants to be held one way stays so.
  const turns = canTurn && (mobileAdaptation === '' || mobileAdaptation === '0');
  return (
    <View
      ref={useDialogKeyboard()}
      style={styles.layer}
      role="dialog"
      aria-modal
      aria-label={name || t('view.local.home.my')}
    >
      <Pressable
        style={styles.dim}
        onPress={onClose}
        role="button"
        aria-label={t('view.local.lineDetection.close')}
      />
      <View style={styles.panel}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <View style={styles.items}>
          <Item
            icon={hasCollect ? icons.liked : icons.like}
            label={t('view.local.enterGame.menuView.collection')}
            onPress={onCollection}
          />
          <Item
            icon={icons.refresh}
            label={t('view.local.enterGame.menuView.refresh')}
            onPress={() => {
              // Refreshing puts the menu away so that the game is in view again. The other items
              // leave it open: the favourite icon can show its change, and after a no to quitting
              // the member is back in the menu.
              onClose();
              onRefresh();
            }}
          />
          {turns ? (
            <Item
              icon={icons.turn}
              label={t('view.local.enterGame.menuView.screen')}
              onPress={isPortrait ? lockLandscape : lockPortrait}
            />
          ) : null}
          <Item icon={icons.leave} label={t('view.local.enterGame.menuView.quit')} onPress={onQuit} />
        </View>
      </View>
    </View>
  );
}

/**
 * Each path is written out because the bundler resolves require only for literal strings.
 */
const icons = {
  like: require('@/images/entergame/pop_up_btn_like.webp'),
  liked: require('@/images/entergame/pop_up_btn_like_active.webp'),
  refresh: require('@/images/entergame/pop_up_btn_refresh.webp'),
  turn: require('@/images/entergame/pop_up_btn_rotating.webp'),
  leave: require('@/images/entergame/pop_up_btn_leave.webp'),
};

/**
 * The dimmed layer comes before the panel in the tree and so lies beneath it: a press on the
 * panel's empty parts doesn't close the menu.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: {
    width: 285,
    height: 139,
    marginBottom: 20,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.96)',
  },
  name: { marginTop: 14, paddingHorizontal: 16, fontSize: 16, textAlign: 'center', color: '#333' },
  items: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  item: { width: 70, alignItems: 'center' },
  icon: { width: 40, height: 40 },
  label: { marginTop: 6, fontSize: 12, color: AppTheme.COLOR_J },
});
