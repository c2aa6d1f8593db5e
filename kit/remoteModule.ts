/**
 * Types a call by function name: arguments follow that function, its result comes as one promise.
 */
export type RemoteModuleCaller<Module> = <Name extends keyof Module & string>(
  name: Name,
  ...args: Module[Name] extends (...args: infer Args) => unknown ? Args : never
) => Promise<Module[Name] extends (...args: never) => infer Result ? Awaited<Result> : never>;
