import { Component, type ReactNode } from 'react';

interface Props {
  children: ReactNode;
  onFail: (error: unknown) => void;
}

/** Error boundary: browsers without WebGL throw an error, which must not crash the chat. */
export class DiceErrorBoundary extends Component<Props, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  componentDidCatch(error: unknown) {
    this.props.onFail(error);
  }

  render() {
    return this.state.isBroken ? null : this.props.children;
  }
}
