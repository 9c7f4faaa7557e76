/*
 * Decides whether the language question is due and shows it when its turn comes. Two cached marks
 * are read once another language is on offer; if they say unanswered, the pop-up is wanted, and
 * either answer in the dialog withdraws it and stores both marks as false.
 */
import { useEffect, useState } from 'react';
import { FirstUse } from '@/common/components/FirstUse';
import { CacheTool } from '@/core/cache/CacheTool';
import { useAppSelector } from '@/store/hooks';
import { usePopup } from '../usePopup';
import { otherLanguage } from './otherLanguage';

const loadChooser = () => import('./LanguageModal');

const KEYS = ['isSetLang', 'isFirstOpenApp'] as const;

/** Both marks stand together: either missing or true while the member has yet to choose. */
async function isOpen(): Promise<boolean> {
  const [one, other] = await Promise.all(KEYS.map((key) => CacheTool.getData(key)));
  // Missing marks (null, null) or (true, true) mean open; (false, false) and mixed pairs such as
  // (true, null) don't.
  return (one === null && other === null) || Boolean(one && other);
}

const mark = (isUnanswered: boolean) => {
  for (const key of KEYS) void CacheTool.set(key, isUnanswered);
};

/** Asks once whether the app is to speak Hindi or English. */
export function LanguagePopup() {
  const other = useAppSelector(({ config }) => otherLanguage(config));
  const [isWanted, setWanted] = useState(false);
  useEffect(() => {
    if (!other) return;
    let isHere = true;
    void isOpen().then((isUnanswered) => {
      if (!isHere || !isUnanswered) return;
      // Stored before the answer, so a question left unanswered is asked again at the next start.
      mark(true);
      setWanted(true);
    });
    return () => {
      isHere = false;
    };
  }, [other]);
  const isShown = usePopup('language', isWanted && other !== undefined);
  if (!isShown || !other) return null;
  const close = () => {
    setWanted(false);
    mark(false);
  };
  return <FirstUse load={loadChooser} props={{ other, onClose: close, onRemain: close }} />;
}
