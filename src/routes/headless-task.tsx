export { GoToStart as default } from '@/shell/GoToStart';
