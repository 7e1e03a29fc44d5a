/** Names a stack's screen after its component: `<Stack.Screen {...titledScreen({ HelpScreen }, 'Ayuda')} />`. */
export function titledScreen<Name extends string, Screen>(screen: Record<Name, Screen>, title: string) {
  const [name] = Object.keys(screen) as [Name];
  return { name, component: screen[name], initialParams: { title } };
}
