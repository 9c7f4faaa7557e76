import { useEffect, useEffectEvent, useState } from 'react';
import { HtmlView } from '@/common/components/html/HtmlView';
import { FullModal } from '@/common/components/modal/FullModal';
import { createStep } from '@/core/createStep';
import type { ApiEnvelope } from '@/core/http/types';
import { withData } from '@/core/http/withData';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';

/** The site's terms, as HTML. */
export type GetTerms = () => Promise<ApiEnvelope<{ value?: string }> | undefined>;

interface Props {
  getTerms: GetTerms;
  /** The member is done with the terms, or there are none to be had. */
  onClose: () => void;
}

/** The site's registration terms, over the whole screen. */
export function RegisterClause({ getTerms, onClose }: Props) {
  const [terms, setTerms] = useState('');
  const give = useEffectEvent((text = '') => {
    if (text) setTerms(text);
    else onClose();
  });
  useEffect(() => {
    let isOpen = true;
    const ask = () => withData(getTerms(), (data) => data?.value);
    void createStep()(ask).then((answer) => isOpen && give(answer?.data?.value));
    return () => {
      isOpen = false;
    };
  }, [getTerms]);

  if (!terms) return null;
  return (
    <FullModal title={t('view.local.registerPage.registrationTerms')} onClose={onClose}>
      <HtmlView staticHtml={{ html: pageOf(terms) }} isFull />
    </FullModal>
  );
}

const background = AppTheme.MAIN_HTML_BG_COLOR_LINEAR ? AppTheme.COLOR_0 : AppTheme.MAIN_BG_COLOR;

// The site writes its terms for a white page: every element has to take the theme's colours.
const pageOf = (terms: string) => `<!DOCTYPE html>
<html>
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <meta name="format-detection" content="telephone=no">
    <style>
      * { background-color: ${background} !important; color: ${AppTheme.MAIN_TXT_COLOR} !important; }
      img { width: 100%; height: auto; }
      body { margin: 12px; font: 14px/22px sans-serif; word-wrap: break-word; }
    </style>
  </head>
  <body>${terms}</body>
</html>`;
