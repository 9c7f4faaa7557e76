import type { StyleProp, ViewStyle } from 'react-native';
import { overlayHost } from '@/core/overlay/overlayHost';
import { UpdateDialogView } from './UpdateDialogView';

export interface UpdateDialogOptions {
  /** The release notes. */
  content?: string;
  versionName?: string;
  /** "two" lets the member go on without the update. */
  buttonType?: 'one' | 'two';
  /** Runs before the dialog goes. */
  onDownLoadClick?: () => void;
  /** "codepush" for a script package over the air; anything else is an app to install. */
  type?: 'codepush' | (string & {});
  /** "finished": the package is in and waits for the next start. */
  status?: 'finished' | (string & {});
  /** The size of the package. */
  totalBytes?: number;
  outerStyle?: StyleProp<ViewStyle>;
}

/** Tells of a new version, whoever is signed in. The result takes the dialog away. */
export function updateDialog(options: UpdateDialogOptions): () => void {
  const { show, remove } = overlayHost.open();
  show(<UpdateDialogView {...options} onClose={remove} />);
  return remove;
}
