import { createContext, use, useState, type ReactNode } from 'react';

type ActionPrompt = {
  showActionPrompt: boolean;
  actionPromptText: string;
  /** Without `text`, the previous one stays. */
  setActionPrompt: (show: boolean, text?: string) => void;
};

const ActionPromptContext = createContext<ActionPrompt>({
  showActionPrompt: false,
  actionPromptText: '',
  setActionPrompt: () => {},
});

/** Whether and with which text the `ActionBanner` invites the rider to scan. */
export const useActionPrompt = () => use(ActionPromptContext);

export function ActionPromptProvider({
  initialText,
  children,
}: {
  initialText: string;
  children: ReactNode;
}) {
  const [prompt, setPrompt] = useState({ showActionPrompt: false, actionPromptText: initialText });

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
