export { SandboxCaptcha as InvisibleCaptcha } from './SandboxCaptcha';
