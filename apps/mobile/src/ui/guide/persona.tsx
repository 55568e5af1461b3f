import { createContext, type ReactNode, useContext } from 'react';
import { mascotEnabled } from '../../domain/basics/mascot-moods';
import { useAppState } from '../../store/app-context';

const PreviewContext = createContext<boolean | undefined>(undefined);

/** Whether the coach's persona shows itself. Without it the coaching stays, under plain icons. */
export function useKivoOn(): boolean {
  const isOn = useAppState(mascotEnabled);
  return useContext(PreviewContext) ?? isOn;
}

type GuidePreviewProps = { readonly kivoOn: boolean; readonly children: ReactNode };

/** Shows its children with or without the persona, whatever the user has set. */
export const GuidePreview = ({ kivoOn, children }: GuidePreviewProps) => (
  <PreviewContext value={kivoOn}>{children}</PreviewContext>
);
