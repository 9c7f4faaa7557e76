import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { i18n } from '@/core/i18n/i18n';
import { setCurrent } from '@/core/line/currentLine';

interface Props {
  /** What the screen finds on the device or in the store when it opens. */
  prepare?: () => Promise<void>;
  children: ReactNode;
}

/** A whole screen, as high as a phone, with the site that served the page behind it. */
export function SiteScreen({ prepare, children }: Props) {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    const open = async () => {
      setCurrent({ currentPreUrl: `${globalThis.location?.origin}/` }, true);
      await CacheTool.set('lang', i18n.language);
      await prepare?.();
      setReady(true);
    };
    void open();
  }, [prepare]);
  return <View style={styles.screen}>{ready ? children : null}</View>;
}

const styles = StyleSheet.create({ screen: { height: 667, marginHorizontal: -12 } });
