/*
 * Shows a text about the site in a full-screen modal. It comes either from the operator's built-in
 * page, at once, or from `getAbout` after mounting; until then nothing is rendered. If no answer
 * is to be had, the panel closes itself, so opening it again asks again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FullModal } from '@/common/components/modal/FullModal';
import { createStep } from '@/core/createStep';
import type { ApiEnvelope } from '@/core/http/types';
import { withData } from '@/core/http/withData';
import { operatorHas } from '@/theme/operatorTraits';
import { SiteText } from '../SiteText';
import { DurnavoAboutUs } from './DurnavoAboutUs';

export interface AboutContent {
  title?: string;
  /** HTML. */
  content?: string;
}

interface Props {
  getAbout: () => Promise<ApiEnvelope<AboutContent> | undefined>;
  /** The member is done with the page, or there is none to be had. */
  onClose: () => void;
}

/** What the site says of itself, over the whole screen. */
export default function AboutUs({ getAbout, onClose }: Props) {
  const [about, setAbout] = useState(() => (operatorHas('ownAboutPage') ? DurnavoAboutUs() : undefined));
  // An effect event sees the newest `onClose` without being a dependency. The settings page makes
  // a new `close` on each render, which would otherwise start the request over.
  const give = useEffectEvent((answer: ApiEnvelope<AboutContent> | undefined) => {
    if (answer) setAbout(answer.data);
    else onClose();
  });
  const isKnown = about !== undefined;
  useEffect(() => {
    if (isKnown) return;
    // Drops an answer that arrives after the panel was closed, so it can't call `onClose` on
    // whatever is open by then.
    let isOpen = true;
    const ask = () => withData(getAbout(), (data) => data?.content);
    void createStep()(ask).then((answer) => isOpen && give(answer));
    return () => {
      isOpen = false;
    };
  }, [isKnown, getAbout]);
  if (!about) return null;
  return (
    <FullModal title={about.title} onClose={onClose}>
      <SiteText text={about.content ?? ''} />
    </FullModal>
  );
}
