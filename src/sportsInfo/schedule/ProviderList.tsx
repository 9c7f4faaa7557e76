/*
 * Lists the providers as rows in a Dropdown and marks the chosen one. A press only reports the
 * provider; closing is left to the caller, as Schedule does in its `onChoose`.
 */
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import type { MatchProvider } from '../request/records';
import { theme } from '../theme/infoTheme';
import { Dropdown } from './Dropdown';

interface Props {
  providers: readonly MatchProvider[];
  /**
   * Compared with `===`, so it must have the same type as the list's ids: "3" doesn't mark a
   * provider whose `apiId` is 3.
   */
  chosen: number | string;
  onChoose: (provider: MatchProvider) => void;
  onClose: () => void;
}

export const ProviderList = ({ providers, chosen, onChoose, onClose }: Props) => (
  <Dropdown onClose={onClose}>
    {providers.map((provider, index) => (
      <AppPressable
        key={provider.apiId}
        style={[styles.row, index > 0 && styles.next]}
        onPress={() => onChoose(provider)}
        aria-pressed={provider.apiId === chosen}
      >
        <Text style={[styles.text, provider.apiId === chosen && styles.chosen]}>{provider.apiName}</Text>
      </AppPressable>
    ))}
  </Dropdown>
);

/**
 * `next` draws the line between rows; the first row goes without, as Dropdown's panel has its own
 * top border.
 */
const styles = StyleSheet.create({
  row: { height: 46, alignItems: 'center', justifyContent: 'center' },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: theme.themes_18 },
  text: { fontSize: 14, color: theme.themes_15 },
  chosen: { fontWeight: 'bold', color: theme.themes_10 },
});
