import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { FullModal } from '@/common/components/modal/FullModal';

interface Props {
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** A full-screen modal that is a route: it makes way for whatever opens over it, such as the sign-in page. */
export function RouteModal(props: Props) {
  return useIsFocused() ? <FullModal {...props} /> : null;
}
