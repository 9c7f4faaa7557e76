import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { InOverlay } from '@/common/components/overlay/InOverlay';
import { useToast } from '@/common/components/overlay/OverlayLevel';
import { fetchCode } from '@/core/fetchCode';
import { t } from '@/core/i18n/i18n';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

interface FirstUseProps<Props> {
  /** Imports the dialog's file. The same function at each drawing. */
  load: Load<Props>;
  /** The dialog's own. */
  props: Props & { onClose: () => void };
}

const loaded = new Map<unknown, unknown>();

/**
 * A dialog whose code comes with its first use. If the code can't be had, the member is told and the dialog ends, so
 * that the next press asks again.
 */
export function FirstUse<Props extends object>({ load, props }: FirstUseProps<Props>) {
  const [, drawAgain] = useState(false);
  const toast = useToast();
  const fail = useEffectEvent(() => {
    toast.error(t('view.local.error.errorToast'));
    props.onClose();
  });
  useEffect(() => {
    if (loaded.has(load)) return;
    let isWanted = true;
    fetchCode(load).then(
      (file) => {
        loaded.set(load, file.default);
        if (isWanted) drawAgain(true);
      },
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [load]);
  const Dialog = loaded.get(load) as ComponentType<Props> | undefined;
  if (Dialog) return <Dialog {...props} />;
  return (
    <InOverlay>
      <View style={styles.place}>
        <Text style={styles.text}>Loading...</Text>
      </View>
    </InOverlay>
  );
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  text: { fontSize: 15, color: '#fff' },
});
