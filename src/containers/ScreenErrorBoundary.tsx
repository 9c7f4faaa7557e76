import { Component, type ReactNode } from 'react';
import { CrashPanel, keptText } from './CrashPanel';

interface Props {
  children: ReactNode;
  /** Leaves the screen for the first one of its stack. */
  onHome: () => void;
}

interface State {
  error: string | undefined;
  panelClosed: boolean;
}

const RUNNING: State = { error: undefined, panelClosed: false };

/** Keeps a failing screen from taking the rest of the app along. */
export class ScreenErrorBoundary extends Component<Props, State> {
  override state = RUNNING;

  static getDerivedStateFromError(failure: unknown): State {
    return { error: keptText(failure), panelClosed: false };
  }

  override render() {
    const { error, panelClosed } = this.state;
    if (error === undefined) return this.props.children;
    if (panelClosed) return null;
    const home = () => {
      this.setState(RUNNING);
      this.props.onHome();
    };
    return (
      <CrashPanel
        message={error}
        buttons={[
          { title: '返回首页', onPress: home },
          { title: '重新加载', onPress: () => this.setState(RUNNING) },
          { title: '关闭弹窗', onPress: () => this.setState({ panelClosed: true }) },
        ]}
      />
    );
  }
}
