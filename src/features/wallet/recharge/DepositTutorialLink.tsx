/*
 * Draws an underlined link whose press takes one of two ways, chosen by isLink: an address is
 * opened outside the app, any other content is shown as HTML in a modal.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { DepositTutorial } from '@/api/deposit';
import { AppPressable } from '@/common/components/AppPressable';
import { HtmlView } from '@/common/components/html/HtmlView';
import { siteHtml } from '@/common/components/html/siteHtml';
import { AppModal } from '@/common/components/modal/AppModal';
import { openOutside } from '@/common/tools/openOutside';
import { t } from '@/core/i18n/i18n';
import { openTab } from '@/core/navigation/openTab';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { isLink } from './tutorialIn';

interface Props {
  /**
   * Its content is a single string that holds either an address or HTML, so isLink has to be asked
   * before it is used.
   */
  tutorial: DepositTutorial;
  /** Where the site's own pages are. */
  domain?: string;
}

/** Leads to what the site explains about paying with coins. */
export function DepositTutorialLink({ tutorial, domain }: Props) {
  // Matters only for HTML content; the way through an address never sets it.
  const [isOpen, setOpen] = useState(false);
  const { content = '' } = tutorial;
  const text = t('view.local.deposit.deposit.viewDepositTutorial');

  const open = () => {
    if (!isLink(tutorial)) return setOpen(true);
    // biome-ignore lint/suspicious/noTemplateCurlyInString: the site writes it so.
    const address = content === '${website}' ? domain : content;
    // Reached when the content is empty, or when it names the website but no domain was passed.
    // The home tab opens then, as there is no address to hand on.
    if (!address) return openTab('home');
    void openOutside(address, { content: text, failure: t('view.local.deposit.audit.openFailure') });
  };
  return (
    <>
      <AppPressable onPress={open} hitSlop={8} role="link">
        <Text style={styles.link}>{text}</Text>
      </AppPressable>
      {isOpen ? (
        <AppModal
          header={t('view.local.deposit.deposit.depositTutorial')}
          closeIcon
          onClose={() => setOpen(false)}
          innerStyle={styles.box}
        >
          <HtmlView staticHtml={siteHtml(content, { all: 'background: #fff; color: #333;' })} isFull />
        </AppModal>
      ) : null}
    </>
  );
}

/**
 * The box is white like the background given to siteHtml, so no other colour shows around a short
 * text. Its fixed height and hidden overflow keep a long one inside.
 */
const styles = StyleSheet.create({
  link: { fontSize: 13, textDecorationLine: 'underline', color: onPage(AppTheme.OUTSTAND_FONT_COLOR) },
  box: { height: 359 * UIMacro.WIDTH_PERCENT, overflow: 'hidden', backgroundColor: '#fff' },
});
