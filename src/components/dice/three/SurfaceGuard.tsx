import { Component, type ReactNode } from 'react';

interface Props {
  children: ReactNode;
  onFail: (error: unknown) => void;
}

/** A browser without a 3D surface says so by throwing, which must not take the story down. */
export class SurfaceGuard extends Component<Props, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  componentDidCatch(error: unknown) {
    this.props.onFail(error);
  }

  render() {
    return this.state.isBroken ? null : this.props.children;
  }
}
