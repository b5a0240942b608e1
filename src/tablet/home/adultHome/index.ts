export { AdultEnglishHome } from './AdultEnglishHome'
