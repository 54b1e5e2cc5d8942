import { createContext, use, useState, type ReactNode } from 'react';

type ActionPrompt = {
  showActionPrompt: boolean;
  actionPromptText: string;
  /** Without a text, the one from before stays. */
  setActionPrompt: (show: boolean, text?: string) => void;
};

const ActionPromptContext = createContext<ActionPrompt>({
  showActionPrompt: false,
  actionPromptText: '',
  setActionPrompt: () => {},
});

/** The banner over the bottom bar that invites the rider to scan. */
export const useActionPrompt = () => use(ActionPromptContext);

export function ActionPromptProvider({
  firstText,
  children,
}: {
  firstText: string;
  children: ReactNode;
}) {
  const [prompt, setPrompt] = useState({ showActionPrompt: false, actionPromptText: firstText });

  return (
    <ActionPromptContext
      value={{
        ...prompt,
        setActionPrompt: (showActionPrompt, text) =>
          setPrompt(({ actionPromptText }) => ({
            showActionPrompt,
            actionPromptText: text || actionPromptText,
          })),
      }}
    >
      {children}
    </ActionPromptContext>
  );
}
