import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { SocialSwitches } from '@/api/account';
import { AppPressable } from '@/common/components/AppPressable';
import { UIMacro } from '@/core/screenMetrics';
import { type Provider, providers, providersOn, type SocialAccount } from './providers';
import { SocialLoginWebView } from './SocialLoginWebView';

const { WIDTH_PERCENT } = UIMacro;

interface Props {
  /** Which providers the site has switched on; nothing shows until they are known. */
  openSocialLoginSwitch?: SocialSwitches;
  /** The member has signed in at a provider; the site doesn't know of it yet. */
  onAccount: (account: SocialAccount) => void;
}

/** One tile for each provider whose account opens this site too. */
export function SocialLoginButtons({ openSocialLoginSwitch, onAccount }: Props) {
  const [chosen, setChosen] = useState<Provider>();
  const close = () => setChosen(undefined);
  const shown = providersOn(openSocialLoginSwitch);
  if (!shown.length) return null;
  return (
    <View style={styles.row}>
      {shown.map((provider) => (
        <AppPressable key={provider} style={styles.tile} onPress={() => setChosen(provider)}>
          <Image source={providers[provider].logo} style={styles.logo} />
          <Text style={styles.name}>{providers[provider].name}</Text>
        </AppPressable>
      ))}
      {chosen ? (
        <SocialLoginWebView
          type={chosen}
          onCancel={close}
          onSuccess={(account) => {
            close();
            onAccount(account);
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: 312 * WIDTH_PERCENT,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: 20,
  },
  tile: {
    width: 96 * WIDTH_PERCENT,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: '#e3e6ec',
    borderRadius: 8 * WIDTH_PERCENT,
    backgroundColor: '#ffffff',
  },
  logo: { width: 24 * WIDTH_PERCENT, height: 24 * WIDTH_PERCENT },
  name: { fontSize: 14, fontWeight: '600', color: '#333333' },
});
