/*
 * Catches what a screen throws while it is being drawn and shows a failure page in its place. The
 * hasFailed flag chooses between the two. Errors in event handlers and promises don't come through
 * here.
 */
import { router } from 'expo-router';
import { Component, type ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { services } from '../../store/services';
import { Button } from '../../ui/controls/Button';
import { Page } from '../../ui/page/Page';
import { Label } from '../../ui/text/Label';
import { ExportStored } from './ExportStored';

type FaultBoundaryProps = { readonly children: ReactNode };

/** A screen that can't be drawn costs that screen alone, and says how to go on. */
export class FaultBoundary extends Component<FaultBoundaryProps, { readonly hasFailed: boolean }> {
  /**
   * React calls this while rendering, so it only sets the flag; reporting waits for
   * componentDidCatch.
   */
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override state = { hasFailed: false };

  override componentDidCatch(error: Error): void {
    services.reportError(error, 'screen');
  }

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    // Clearing the flag mounts the children afresh. If they throw again, this page returns and the
    // error is reported again.
    return <DrawFailure onRetry={() => this.setState({ hasFailed: false })} />;
  }
}

/**
 * Drawn by the boundary itself, so an error in here goes to the next boundary above.
 */
function DrawFailure({ onRetry }: { readonly onRetry: () => void }) {
  const { text } = useDisplay();
  return (
    <Page title={text('الصفحة دي ما اتفتحتش', "This page didn't open")}>
      <Label>{text('بياناتك زي ما هي. جرّب تاني.', 'Your data is safe. Try again.')}</Label>
      <Button title={text('جرّب تاني', 'Try again')} onPress={onRetry} />
      {router.canGoBack() && <Button secondary title={text('رجوع', 'Back')} onPress={router.back} />}
      <ExportStored />
    </Page>
  );
}
