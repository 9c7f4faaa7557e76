/*
 * Shows a button that opens a dialog with the site's HTML about the event. A local flag decides
 * whether the dialog is mounted at all, so the HTML is put together only while it is open.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { HtmlView } from '@/common/components/html/HtmlView';
import { siteHtml } from '@/common/components/html/siteHtml';
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { INK } from './wheelInk';

/**
 * Goes in front of the site's HTML, so that a rule of equal weight in that HTML comes later and
 * wins.
 */
const STYLE = `<style>
p { font-size: 16px; color: #000; }
table { font-size: 12px; }
table, td, th { border-color: #ccc; }
</style>`;

/** Opens what the site's editors have written about the event. */
export function EventIntroduction({ html }: { html: string }) {
  const [isOpen, setOpen] = useState(false);
  const title = t('view.local.promotion.roulette.eventIntroduction');
  return (
    <>
      <AppPressable style={styles.button} onPress={() => setOpen(true)}>
        <Text style={styles.label}>{title}</Text>
      </AppPressable>
      {isOpen ? (
        <AppModal header={title} closeIcon closeOnMask onClose={() => setOpen(false)} innerStyle={styles.box}>
          <HtmlView
            staticHtml={siteHtml(STYLE + html, { body: 'padding: 15px; font-size: 13px; background: #fff;' })}
            isFull
          />
        </AppModal>
      ) : null}
    </>
  );
}

/**
 * The box grows with the width of the screen, but `maxHeight` stops it at 85% of its parent's
 * height.
 */
const styles = StyleSheet.create({
  button: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 16,
    borderWidth: 1,
    borderRadius: 23,
    borderColor: INK,
  },
  label: { fontSize: 16, color: INK },
  box: { height: 380 * UIMacro.WIDTH_PERCENT, maxHeight: '85%', overflow: 'hidden', backgroundColor: '#fff' },
});
